#include "boot/flow/WarmUpFeaturesState.hpp"

#include "logging/Log.hpp"

namespace Boot {

using namespace engine;

Task<> WarmUpFeaturesState::Run(CancellationToken token) {
    co_await Tolerate("Error in WarmupNextSteal", _startPlan->Run(StartMoment::NextRobbery, token));
    co_await Tolerate("Exception inside OfferStarterPack", _startPlan->Run(StartMoment::StarterPack, token),
                      &Log::Offer::Error);
    EnterNext(GlobalState::LoadSavesState);
}

}
