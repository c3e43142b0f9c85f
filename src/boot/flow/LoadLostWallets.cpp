#include "boot/flow/LoadLostWallets.hpp"

#include "rewards/ILostWalletService.hpp"

namespace Boot {

using namespace engine;

Task<> LoadLostWallets::Run(CancellationToken) {
    Call(&Rewards::ILostWalletService::PaySoon); // long after this state
    EnterState(GlobalState::LoadScenariosForBlackJackState);
    return {};
}

}
