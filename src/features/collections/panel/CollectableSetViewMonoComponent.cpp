#include "features/collections/panel/CollectableSetViewMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::Collections {

void CollectableSetViewMonoComponent::OnCreated() {
    _fillBarHorizontal = Ui::FillBarHorizontal(_fillBar);
    _fillBarHorizontal.Initialize();
}

void CollectableSetViewMonoComponent::Initialize(const CollectableSetConfigData& set) {
    _icon->SetSprite(set.Cover);
    _name->SetText(set.Name);
    _name->SetOutlineColor(set.CardColorNameOutline);
    _name->SetShadowColor(set.CardColorNameOutline);
}

void CollectableSetViewMonoComponent::UpdateProgress(CardsProgress progress, bool isRewarded) {
    _checkMarkSetView->SetActive(isRewarded);
    _progressSetView->SetActive(!isRewarded);
    _fillBarHorizontal.SetBarSizeFromNormalized(float(progress.Opened) / float(progress.All), 0);
    _progress->SetText(fmt::format("{}/{}", progress.Opened, progress.All));
}

void CollectableSetViewMonoComponent::ShowCountNewCards(int count) {
    _panelCountNewCards->SetActive(count > 0);
    _countNewCards->SetText(std::to_string(count));
}

}
