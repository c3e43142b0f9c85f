#include "features/progression/advancement/KingdomAdvancementCardInfoPanelPresenter.hpp"

namespace Features::Progression {

using namespace engine;

Task<> KingdomAdvancementCardInfoPanelPresenter::Initialize() {
    Panel()->Card->Resolve(_advancementCardType);
    Panel()->Title->SetText(_dataService->KingdomAdvancementCards(_advancementCardType).front()->Name);
    if (!Panel()->NextLevel->Holder().IsActiveItself()) // the window ends below the words
        Panel()->Window->SetSizeDelta(Panel()->Window->SizeDelta() -
                                      Vector2{0, Panel()->NextLevel->Size().y});
    return {};
}

Task<> KingdomAdvancementCardInfoPanelPresenter::OnClosed() {
    _advancementCardType = KingdomAdvancementCardType::None;
    return PanelPresenter::OnClosed();
}

}
