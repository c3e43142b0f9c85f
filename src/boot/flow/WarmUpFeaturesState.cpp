#include "boot/flow/WarmUpFeaturesState.hpp"

#include "foundation/tasks/Tolerate.hpp"

namespace Boot {

using namespace engine;

Task<> WarmUpFeaturesState::Run(CancellationToken token) {
    co_await Foundation::Tolerate<Log::Gameplay>("Error in WarmupNextSteal",
                                                 _startPlan->Run(StartMoment::NextRobbery, token));
    co_await Foundation::Tolerate<Log::Offer>("Exception inside OfferStarterPack",
                                              _startPlan->Run(StartMoment::StarterPack, token));
    EnterState(GlobalState::LoadSavesState);
}

}
