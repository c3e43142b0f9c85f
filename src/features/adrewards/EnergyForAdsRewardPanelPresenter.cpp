#include "features/adrewards/EnergyForAdsRewardPanelPresenter.hpp"

#include "features/adrewards/PlayersAnswer.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::AdRewards {

using namespace engine;
using Foundation::TextToLettersConverter;

Task<> EnergyForAdsRewardPanelPresenter::Initialize() {
    Panel()->CountText->SetText("+" +
                                TextToLettersConverter::FormatWithSpace(_energyService->EnergyForReward()));
    _analyticService->OpenRewardPopup("Energy");
    return {};
}

Task<> EnergyForAdsRewardPanelPresenter::Play(CancellationToken token) {
    if (co_await WaitForInput(Panel(), token))
        co_await _energyService->AddEnergyFromRewardAds();
}

}
