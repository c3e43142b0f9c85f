#pragma once

#include "boot/modes/SceneService.hpp"
#include "engine/animation/Tween.hpp"
#include "engine/config/Config.hpp"
#include "features/blackjack/ICardLayoutService.hpp"
#include "features/blackjack/views/cards/CardLayoutConfig.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::BlackJack {

class CardLayoutService final : public engine::Object, public ICardLayoutService {
public:
    void Reset() override { _cardViews.clear(); }
    void AddCard(Foundation::Actor& cardView) override { _cardViews.emplace_back(cardView); }
    std::vector<engine::Ref<Foundation::Actor>> GetCardViews() const override { return _cardViews; }
    // The flight goes on after the task has ended.
    engine::Task<> UpdateLayoutStaticPositions(engine::Ref<Foundation::Actor> cardView,
                                               engine::CancellationToken token) override;
    void UpdateLayoutStaticPositionsForce() override;

private:
    static constexpr float CardScale = 0.9f;

    // Turns the card over; returns the seconds that it takes.
    float PlayDrawClip(const engine::Ref<Foundation::Actor>& cardView, float targetX) const;

    engine::Config<CardLayoutConfig> _config;
    std::vector<engine::Ref<Foundation::Actor>> _cardViews;
    engine::Sequence _moveSequence;
    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
