#include "ui/reconnection/ReconnectionPanelPresenter.hpp"

#include "engine/tasks/RealSeconds.hpp"

#include <fmt/core.h>

namespace Ui {

using namespace engine;

Task<> ReconnectionPanelPresenter::WaitForConnection() {
    _connection = {};
    _subscriptions += Panel()->ClickButton().Clicked.Subscribe([this] {
        TryToReconnect();
        ChangeButtonToTimer();
    });
    co_await _connection.Wait(Panel()->DestroyToken());
}

Task<> ReconnectionPanelPresenter::TryToReconnect() {
    const CompletionSource<> connection = _connection;
    if (!co_await _nakamaService->Initialize(Panel()->DestroyToken())) {
        if (Panel())
            Panel()->Tell(_nakamaService->LastOutage()); // it may be another one by now
        co_return;
    }
    _subscriptions.Clear();
    connection.Complete();
}

Task<> ReconnectionPanelPresenter::ChangeButtonToTimer() {
    const Ref<ReconnectionPanel> panel = Panel();
    panel->ClickButton().Holder().SetActive(false);
    panel->TimerButton().Holder().SetActive(true);
    co_await PlayCounterText(panel->DestroyToken());
    panel->ClickButton().Holder().SetActive(true);
    panel->TimerButton().Holder().SetActive(false);
}

Task<> ReconnectionPanelPresenter::PlayCounterText(CancellationToken token) {
    const Ref<ReconnectionPanel> panel = Panel();
    int counter = panel->SecondsWait();
    for (; counter > 0; --counter) {
        panel->CounterText().SetText(fmt::format("00:{:02}", counter));
        co_await RealSeconds(1, token);
    }
    panel->CounterText().SetText(fmt::format("00:{:02}", counter));
}

}
