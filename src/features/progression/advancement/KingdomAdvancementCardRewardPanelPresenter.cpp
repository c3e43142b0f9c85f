#include "features/progression/advancement/KingdomAdvancementCardRewardPanelPresenter.hpp"

namespace Features::Progression {

using namespace engine;

Task<> KingdomAdvancementCardRewardPanelPresenter::Initialize() {
    Panel()->Card->Resolve(_cardData.Type);
    Panel()->Bonus->Show(_cardData);
    Panel()->Animation->InitializeAnimationView(_cardData);
    return {};
}

Task<> KingdomAdvancementCardRewardPanelPresenter::Play(CancellationToken token) {
    const Ref panel = Panel();
    co_await panel->Animation->RewardCard(token);
    co_await panel->CloseButton->WaitForClick(token);
    co_await panel->Animation->CollectCard(token);
}

}
