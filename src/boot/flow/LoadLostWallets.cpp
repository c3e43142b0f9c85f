#include "boot/flow/LoadLostWallets.hpp"

#include "rewards/ILostWalletService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Boot {

using namespace engine;
using Features::GlobalEvents::ContentType;

Task<> LoadLostWallets::Run(CancellationToken) {
    auto* lostWallets = _container->Find<Rewards::ILostWalletService>();
    if (lostWallets && !_container->Get<Rewards::Wallet>().EventAccount()) {
        const auto balls = _container->Create<Rewards::Account>(Rewards::Wallet::EventCurrency);
        co_await balls->Initialize();
        if (balls->Balance.Value() > 0)
            lostWallets->Add(ContentType::Plinko, balls);
    }
    EnterNext(GlobalState::LoadScenariosForBlackJackState);
}

}
