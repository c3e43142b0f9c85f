#include "features/progression/advancement/KingdomAdvancementCardInfoPanelPresenter.hpp"

namespace Features::Progression {

using namespace engine;

Task<> KingdomAdvancementCardInfoPanelPresenter::Initialize() {
    Panel()->Card->Resolve(_advancementCardType);
    Panel()->Title->SetText(_dataService->KingdomAdvancementCards(_advancementCardType).front()->Name);
    return {};
}

Task<> KingdomAdvancementCardInfoPanelPresenter::OnClosed() {
    _advancementCardType = KingdomAdvancementCardType::None;
    return PanelPresenter::OnClosed();
}

}
