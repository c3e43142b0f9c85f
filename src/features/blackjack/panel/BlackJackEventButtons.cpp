#include "features/blackjack/panel/BlackJackEventButtons.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "ui/loading/GameLoadingPanel.hpp"

namespace Features::BlackJack {

using namespace engine;

BlackJackEventButtons::BlackJackEventButtons(Scope* scope) : _scope(scope) {
    _subscriptions += _panelService->PanelOpened().Subscribe([this](Global::PanelName panelName) {
        if (panelName == Global::PanelName::BlackjackGamePanel)
            SpawnAll();
    });
    WatchForPlayer();
}

Task<> BlackJackEventButtons::WatchForPlayer() {
    co_await NextFrame(_scope->Token());
    co_await WaitUntilQuiet(_scope->Token());
    _isTableKnown = true;
}

Task<> BlackJackEventButtons::ShowWhenSeen(Ref<TableButton> button) {
    if (!IsSeen())
        co_await Until([this] { return IsSeen(); }, _scope->Token());
    if (button)
        co_await button->ShowAsNew();
}

Task<> BlackJackEventButtons::WaitUntilQuiet(CancellationToken token) {
    if (!IsQuiet())
        co_await Until([this] { return IsQuiet(); }, token);
}

Task<> BlackJackEventButtons::WaitForHand(CancellationToken token) {
    const auto& table = _gameModesService->BlackJack();
    auto* input = table ? table->Resolve<IBlackJackInputToUIService>() : nullptr;
    return input ? input->WaitForInput(std::move(token)) : Task<>();
}

bool BlackJackEventButtons::IsQuiet() const {
    const auto& table = _gameModesService->BlackJack();
    const auto* input = table ? table->Resolve<IBlackJackInputToUIService>() : nullptr;
    return input && input->CanInput() && IsSeen();
}

bool BlackJackEventButtons::IsSeen() const {
    return !_giveoutRewardsService->GiveoutInProgress() &&
           _panelService->GetOpenedPanel<IBlackJackGamePanel>() &&
           !_panelService->GetOpenedPanel<Ui::GameLoadingPanel>() &&
           !_panelService->IsOpen(Global::PanelName::InputLockPanel) && // as of a player who is just leaving
           !_panelService->AnyPanelOpenedIn(Global::PanelLocation::Content) &&
           !_panelService->AnyPanelOpenedIn(Global::PanelLocation::PopUp);
}

EventButton BlackJackEventButtons::AddEventButton(EventButtonData data) {
    if (!data.Template)
        data.Template = TemplateHandle("table/EventButton");
    const Share<TableButton> button = _scope->Create<TableButton>(std::move(data));
    std::erase(_buttons, nullptr);
    _buttons.emplace_back(button);
    if (const auto panel = _panelService->GetOpenedPanel<BlackJackGamePanel>())
        button->SpawnOn(*panel);
    if (_isTableKnown) {
        button->Hide();
        ShowWhenSeen(Ref(*button));
    }
    return EventButton(button);
}

Task<> BlackJackEventButtons::RemoveEventButton(EventButton button) {
    if (auto* shown = dynamic_cast<TableButton*>(button.operator->()))
        co_await shown->PopAway();
}

void BlackJackEventButtons::SpawnAll() {
    const auto panel = _panelService->GetOpenedPanel<BlackJackGamePanel>();
    const auto buttons = _buttons; // what a new button brings may add another one
    for (const auto& button : buttons)
        if (button && panel)
            button->SpawnOn(*panel);
}

}
