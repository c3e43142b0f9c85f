#pragma once

#include "backend/INakamaSocketRequestsResolver.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "rewards/wallet/ICountBuildingsService.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Notifications {

// Another player has raided the kingdom: a shield has held him off, or a building is broken.
class BiomeAttackRequestHandler final : public engine::Object {
public:
    void Apply(const BackEnd::Notification& notification);

private:
    engine::Task<> UpdateShields();
    engine::Task<> UpdateLevel();

    engine::Inject<Kingdom::IUpgradeStorage> _upgradeStorage;
    engine::Inject<Rewards::IShieldsService> _shieldsService;
    engine::Inject<Rewards::ICountBuildingsService> _countBuildingsService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
