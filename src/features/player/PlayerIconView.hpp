#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/player/PlayerChangeHandler.hpp"
#include "features/raids/FakePlayer.hpp"

namespace Features::Player {

// Shows the picture that the player has chosen.
class PlayerIconView final : public engine::Component {
public:
    void OnEnabled() override {
        Show();
        _update = _playerChangeHandler->OnUpdatePlayerIcon.Subscribe([this] { Show(); });
    }
    void OnDisabled() override { _update.End(); }

private:
    void Show() { _playerIcon->SetSprite(_playerService->Data().Icon); }

    engine::Ref<engine::Image> _playerIcon;
    engine::Inject<IPlayerService> _playerService;
    engine::Inject<PlayerChangeHandler> _playerChangeHandler;
    engine::Subscription _update;

    BOOST_DESCRIBE_CLASS(PlayerIconView, (), (), (), (_playerIcon))
};

}
