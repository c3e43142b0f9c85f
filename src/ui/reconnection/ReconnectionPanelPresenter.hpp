#pragma once

#include "backend/INakamaService.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/CompletionSource.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/reconnection/ReconnectionPanel.hpp"

namespace Ui {

class ReconnectionPanelPresenter final : public PanelPresenter<ReconnectionPanel> {
public:
    engine::Task<> Initialize() override { return {}; }
    // Ends after a login that worked; as cancelled when the panel goes before, in whatever way.
    engine::Task<> WaitForConnection();

private:
    engine::Task<> TryToReconnect();
    engine::Task<> ChangeButtonToTimer();
    engine::Task<> PlayCounterText(engine::CancellationToken token);

    engine::Inject<BackEnd::INakamaService> _nakamaService;
    engine::CompletionSource<> _connection;
};

}
