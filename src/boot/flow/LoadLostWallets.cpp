#include "boot/flow/LoadLostWallets.hpp"

#include "features/globalevents/IGlobalEventsService.hpp"
#include "rewards/ILostWalletService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Boot {

using namespace engine;
using namespace Features::GlobalEvents;

// An event that the calendar lacks today may be back tomorrow, and asks for its currency then.
Task<> LoadLostWallets::Run(CancellationToken) {
    auto* lostWallets = _container->Find<Rewards::ILostWalletService>();
    auto* events = _container->Find<IGlobalEventsService>();
    if (lostWallets && !_container->Get<Rewards::Wallet>().EventAccount() &&
        !(events && events->IsOpen(ContentType::Plinko))) {
        const auto balls = _container->Create<Rewards::Account>(Rewards::Wallet::EventCurrency);
        co_await balls->Initialize();
        if (balls->Balance.Value() > 0)
            lostWallets->Add(ContentType::Plinko, balls);
    }
    EnterState(GlobalState::LoadScenariosForBlackJackState);
}

}
