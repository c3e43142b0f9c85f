#pragma once

#include "backend/IReconnectionService.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Ui {

// The spinner as a panel.
class ReconnectionCircle final : public engine::Object, public BackEnd::IReconnectionCircle {
public:
    void Show() override;
    void Hide() override;

private:
    engine::Task<> Open();

    engine::Inject<IPanelService> _panelService;
    bool _isWanted = false;
};

}
