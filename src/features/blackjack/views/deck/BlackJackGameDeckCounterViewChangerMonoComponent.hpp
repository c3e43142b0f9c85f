#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"

namespace Features::BlackJack {

// Makes the deck's pile as high as there is energy to draw from it.
class BlackJackGameDeckCounterViewChangerMonoComponent final : public engine::Component {
public:
    // Where dealt cards leave the pile.
    engine::Transform& Root() const { return *_spawnPoint; }
    void UpdateViewForce();
    void SetViewToLower();

    void OnStarted() override;
    void OnDestroyed() override;

private:
    float GetOffset() const;
    void UpdateDeckHeight();
    void SetHeight(float y);

    engine::Ref<engine::Transform> _spawnPoint, _root;
    // The cards below the uppermost ones, from the bottom up; they spread over the pile's height.
    std::vector<engine::Ref<engine::Transform>> _lowerCards;
    float _startOffset = 0;
    float _maxOffset = -0.31f;
    engine::Tween _heightTween;
    engine::Subscriptions _subscriptions;
    engine::Inject<IDeckDataService> _dataService;
    engine::Inject<IEnergyService> _energyService;

    BOOST_DESCRIBE_CLASS(BlackJackGameDeckCounterViewChangerMonoComponent, (), (), (),
                         (_spawnPoint, _root, _lowerCards, _startOffset, _maxOffset))
};

}
