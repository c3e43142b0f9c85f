#pragma once

#include "boot/IGameStateMachine.hpp"
#include "boot/modes/GameModes.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "features/globalevents/kinds/ContentType.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"

namespace Features::BlackJack {

// Makes the button of an event lead into the event's mode.
class OpenGameModeMonoComponent final : public engine::Component {
public:
    GlobalEvents::ContentType ContentType{};

    // Goes through once, and only between hands. False when the mode is not opened.
    engine::Task<bool> OnClick();

    void OnEnabled() override {
        _clicks = _button->Clicked.Subscribe([this] { OnClick(); });
        _isArmed = true;
    }
    void OnDisabled() override { _clicks = {}; }

private:
    // The clouds, or the mode's own.
    engine::Task<> Cover(std::optional<Global::PanelName> own);
    engine::Task<> Open(Boot::GameMode mode);

    engine::Ref<engine::Button> _button;
    engine::Subscription _clicks;
    bool _isArmed = false;
    engine::Inject<Ui::IPanelTapGuard> _tapGuard;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    BOOST_DESCRIBE_CLASS(OpenGameModeMonoComponent, (), (ContentType), (), (_button))
};

}
