#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "rewards/ILostWalletService.hpp"
#include "rewards/lostwallet/LostWalletCustomScenario.hpp"

namespace Rewards {

class LostWalletService final : public engine::Object, public ILostWalletService {
public:
    engine::Task<> PaySoon() override;

private:
    engine::Ref<LostWalletCustomScenario> _waiting; // in the table's queue
    engine::Inject<engine::Scope> _container;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

// Binds the service.
void InstallLostWallet(engine::Scope& scope);
// Makes its panel known.
void AddLostWallet();

}
