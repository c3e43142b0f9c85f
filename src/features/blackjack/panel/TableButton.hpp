#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/EventButton.hpp"
#include "features/blackjack/EventButtonData.hpp"
#include "features/blackjack/panel/BlackJackGamePanel.hpp"
#include "features/blackjack/panel/EventButtonView.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"
#include "ui/widgets/EventsButtonAnimationMonoComponent.hpp"

namespace Features::BlackJack {

// Keeps what is to be seen on the button of one piece of timed content, and shows it on each new screen.
class TableButton final : public engine::Object, public IEventButton {
public:
    explicit TableButton(EventButtonData data);

    void SpawnOn(BlackJackGamePanel& panel);
    // Until ShowAsNew. It takes no room then.
    void Hide();
    // Pops up with sparkles.
    engine::Task<> ShowAsNew();
    // Takes no more taps, pops away and ends.
    engine::Task<> PopAway();

    engine::Ref<Foundation::Actor> Actor() const override { return _actor; }
    void SetMark(std::string mark) override;
    void SetEndDate(engine::DateTime endDate) override;
    void End() override;

private:
    // None for a template without one.
    engine::Ref<EventButtonView> View() const;
    engine::Ref<Ui::EventsButtonAnimationMonoComponent> Animation() const;
    engine::Task<> OnTapped();

    EventButtonData _data;
    std::string _mark;
    bool _hasEnded = false, _isHidden = false;
    engine::Vector2 _size;
    engine::Share<Foundation::DateTimeCounter> _countdown;
    engine::Ref<Foundation::Actor> _actor;
    engine::Subscription _taps;
    engine::Inject<Presentation::IEffectsService> _effects;
    engine::Inject<Ui::IPanelTapGuard> _tapGuard;
};

}
