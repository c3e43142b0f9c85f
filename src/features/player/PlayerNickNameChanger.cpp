#include "features/player/PlayerNickNameChanger.hpp"

#include "features/player/PlayerNickView.hpp"

namespace Features::Player {

void PlayerNickNameChanger::OnEnabled() {
    _inputField->SetText(_playerService->Data().Name);
    _subscriptions +=
        _inputField->Changed.Subscribe([this](const std::string& text) { OnChangeNickName(text); });
    _subscriptions += _inputField->EditingEnded.Subscribe(
        [this](const std::string& text) { OnCompleteNickNameChange(text); });
}

void PlayerNickNameChanger::OnChangeNickName(const std::string& nickName) {
    if (_nickNameText)
        Ui::ShowName(*_nickNameText, nickName, shownNameLength);
}

void PlayerNickNameChanger::OnCompleteNickNameChange(const std::string& nickName) {
    if (!nickName.empty())
        _playerService->ChangeNickName(nickName);
}

}
