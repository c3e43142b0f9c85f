#pragma once

#include "backend/IReconnectionService.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/reconnection/ReconnectionPanel.hpp"

namespace Ui {

// Stops the game behind a window until the server can be reached again.
class ReconnectionService final : public engine::Object, public BackEnd::IReconnectionService {
public:
    engine::Task<> TryToReconnectFromConnectionLost(BackEnd::Outage outage) override;

private:
    engine::Task<> AskUntilConnected(BackEnd::Outage outage);
    engine::Task<> AskPlayer(BackEnd::Outage outage);
    // The window must be seen while the game still starts.
    void CheckForOverlayCanvas(ReconnectionPanel& panel);

    engine::Inject<IPanelService> _panelService;
    engine::Inject<engine::Scope> _scope;
    engine::Task<> _flow;
};

}
