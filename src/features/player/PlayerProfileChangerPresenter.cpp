#include "features/player/PlayerProfileChangerPresenter.hpp"

#include "features/raids/FakePlayer.hpp"

namespace Features::Player {

using namespace engine;

Task<> PlayerProfileChangerPresenter::Initialize() {
    _icons.clear();
    for (int index = 0; index < _playerProfileIconsConfig->GetPlayerIconsCount(); ++index)
        CreateIcon(index);
    UpdateAllSelects();
    _subscriptions += Panel()->SaveButton->Clicked.Subscribe([this] { OnSaveButtonClick(); });
    const auto offerSave = [this](const auto&...) { Panel()->OfferSave(true); };
    _subscriptions += _playerChangeHandler->OnUpdatePlayerIcon.Subscribe(offerSave);
    _subscriptions += Panel()->NameField->Changed.Subscribe(offerSave);
    return {};
}

void PlayerProfileChangerPresenter::CreateIcon(int index) {
    auto& view = _playerProfileIconsConfig->SelectIconActor.Instantiate<PlayerProfileSelectIconView>(
        *Panel()->PlayerIconsRoot);
    view.SetIcon(_playerProfileIconsConfig->GetIcon(index));
    _subscriptions += view.SelectedIconButton->Clicked.Subscribe([this, index] { ChooseIcon(index); });
    _icons.emplace_back(view);
}

void PlayerProfileChangerPresenter::ChooseIcon(int index) {
    _playerService->ChangeIcon(index);
    UpdateAllSelects();
    _playerChangeHandler->OnUpdatePlayerIcon.Raise();
}

void PlayerProfileChangerPresenter::UpdateAllSelects() {
    for (std::size_t index = 0; index < _icons.size(); ++index)
        _icons[index]->SetSelected(int(index) == _playerService->Data().IconIndex);
}

void PlayerProfileChangerPresenter::OnSaveButtonClick() {
    Panel()->OfferSave(false);
    _saveTask = SaveAfter(std::move(_saveTask));
}

Task<> PlayerProfileChangerPresenter::SaveAfter(Task<> earlierSave) {
    co_await earlierSave;
    co_await _playerService->SaveProfileView();
}

Task<> PlayerProfileChangerPresenter::OnClosed() {
    _icons.clear();
    _saveTask = SaveAfter(std::move(_saveTask)); // the game shows it already
    co_await _saveTask;
    co_await PanelPresenter::OnClosed();
}

}
