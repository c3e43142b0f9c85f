#include "features/player/PlayerNickNameChanger.hpp"

#include "engine/drawing/Letters.hpp"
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
    if (const std::string name = engine::VisibleText(nickName); !name.empty())
        _playerService->ChangeNickName(name);
    _inputField->SetText(_playerService->Data().Name); // he may have written nothing that counts
}

}
