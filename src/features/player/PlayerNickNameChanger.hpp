#pragma once

#include "engine/ui/TextField.hpp"
#include "features/player/IPlayerService.hpp"

namespace Features::Player {

// Lets the player write his name.
class PlayerNickNameChanger final : public engine::Component {
public:
    void OnEnabled() override;
    void OnDisabled() override { _subscriptions.Clear(); }
    void OnChangeNickName(const std::string& nickName);
    void OnCompleteNickNameChange(const std::string& nickName);

private:
    engine::Ref<engine::Text> _nickNameText; // shows the name while it is being written
    engine::Ref<engine::TextField> _inputField;
    engine::Inject<IPlayerService> _playerService;
    engine::Subscriptions _subscriptions;

    BOOST_DESCRIBE_CLASS(PlayerNickNameChanger, (), (), (), (_nickNameText, _inputField))
};

}
