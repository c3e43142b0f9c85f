#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/player/PlayerChangeHandler.hpp"
#include "features/raids/FakePlayer.hpp"
#include "ui/widgets/ShowName.hpp"

namespace Features::Player {

inline constexpr int shownNameLength = 15;

// Shows the player's name.
class PlayerNickView final : public engine::Component {
public:
    void OnEnabled() override {
        Show();
        _update = _playerChangeHandler->OnUpdateNickName.Subscribe([this] { Show(); });
    }
    void OnDisabled() override { _update.End(); }

private:
    void Show() { Ui::ShowName(*_nickNamePlayer, _playerService->Data().Name, shownNameLength); }

    engine::Ref<engine::Text> _nickNamePlayer;
    engine::Inject<IPlayerService> _playerService;
    engine::Inject<PlayerChangeHandler> _playerChangeHandler;
    engine::Subscription _update;

    BOOST_DESCRIBE_CLASS(PlayerNickView, (), (), (), (_nickNamePlayer))
};

}
