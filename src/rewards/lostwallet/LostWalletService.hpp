#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "rewards/ILostWalletService.hpp"
#include "rewards/wallet/Account.hpp"

namespace Rewards {

class LostWalletService final : public engine::Object, public ILostWalletService {
public:
    void Add(Features::GlobalEvents::ContentType contentType, engine::Share<Account> account) override {
        BringToTheTable(contentType, std::move(account));
    }

private:
    engine::Task<> BringToTheTable(Features::GlobalEvents::ContentType contentType,
                                   engine::Share<Account> account);

    engine::Inject<engine::Scope> _container;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

// Binds the service.
void InstallLostWallet(engine::Scope& scope);
// Makes its panel known.
void AddLostWallet();

}
