#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/autobattle/IFoldEventProgressService.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/blackjack/panel/EventButtonView.hpp"
#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "ui/widgets/Bubble.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::AutoBattle {

// Jumps when folded cards land on the button.
class FoldEventButtonAnimationMonoComponent final : public engine::Component,
                                                    public BlackJack::IResourceViewForEffectsComponent {
public:
    engine::SceneObject& Target() const override { return _pumped->Holder(); }
    void Play() override { ForcePlay(); }
    void ForcePlay() override;

private:
    engine::Ref<engine::Transform> _pumped;
    engine::Tween _pump;
    BOOST_DESCRIBE_CLASS(FoldEventButtonAnimationMonoComponent, (), (), (), (_pumped))
};

// The way to the opening of the battle, on its button; gone when the battle is open.
class OpenFoldEventButtonProgress final : public engine::Component {
public:
    void OnStarted() override;

private:
    engine::Task<> ShowProgress(float seconds);

    engine::Ref<engine::SceneObject> _root;
    engine::Ref<BlackJack::EventButtonView> _view; // which has the bar
    engine::Subscription _progress;
    engine::Inject<IFoldEventProgressService> _foldEventProgressService;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    BOOST_DESCRIBE_CLASS(OpenFoldEventButtonProgress, (), (), (), (_root, _view))
};

// Says how many hands must still be folded.
class ToolTipAutoBattle final : public engine::Component {
public:
    void Show();
    void OnStarted() override;

private:
    engine::Ref<Ui::Bubble> _bubble;
    engine::Ref<engine::Image> _fill;
    engine::Ref<engine::Text> _counterText;
    Ui::FillBarHorizontal _bar;
    engine::Inject<IFoldEventProgressService> _foldEventProgressService;
    BOOST_DESCRIBE_CLASS(ToolTipAutoBattle, (), (), (), (_bubble, _fill, _counterText))
};

class ToolTipAutoBattleShower final : public engine::Component {
public:
    void OnEnabled() override {
        _taps = _foldButton->Clicked.Subscribe([this] {
            if (_tapGuard->LetsPanelsOpen())
                _toolTipAutoBattle->Show();
        });
    }
    void OnDisabled() override { _taps = {}; }

private:
    engine::Ref<ToolTipAutoBattle> _toolTipAutoBattle;
    engine::Ref<engine::Button> _foldButton;
    engine::Subscription _taps;
    engine::Inject<Ui::IPanelTapGuard> _tapGuard;
    BOOST_DESCRIBE_CLASS(ToolTipAutoBattleShower, (), (), (), (_toolTipAutoBattle, _foldButton))
};

// Lets the button lead into the battle as soon as it is open, and tell the way there until then.
class GameModeButtonActivator final : public engine::Component {
public:
    void OnStarted() override {
        _openings =
            _foldEventProgressService->OnFoldEventOpen().Subscribe([this](bool isOpen) { SetState(isOpen); });
        SetState(_foldEventProgressService->IsFoldEventOpen());
    }
    void SetState(bool isOpen) {
        _openGameModeMonoComponent->SetEnabled(isOpen);
        _toolTipAutoBattleShower->SetEnabled(!isOpen);
    }

private:
    engine::Ref<BlackJack::OpenGameModeMonoComponent> _openGameModeMonoComponent;
    engine::Ref<ToolTipAutoBattleShower> _toolTipAutoBattleShower;
    engine::Subscription _openings;
    engine::Inject<IFoldEventProgressService> _foldEventProgressService;
    BOOST_DESCRIBE_CLASS(GameModeButtonActivator, (), (), (),
                         (_openGameModeMonoComponent, _toolTipAutoBattleShower))
};

}
