#include "features/boosters/BuildersRushTargetViewMonoComponent.hpp"

#include "engine/ui/Fades.hpp"
#include "ui/components/TextMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::Boosters {

using namespace engine;

void BuildersRushTargetViewMonoComponent::EnableDiscount(int discount) {
    if (_view)
        return;
    _view = _config->TargetView.Instantiate<Foundation::Actor>(*_spawnRoot);
    _view->ResolveMonoComponent<Ui::TextMonoComponent>()->SetText(fmt::format("{0}% off", discount));
    _defaultCardRootSizeDelta = _cardRoot->SizeDelta();
    _starsRootDefaultAnchoredPosition = _starsRoot->AnchoredPosition();
    _iconRootDefaultAnchoredPosition = _iconRoot->AnchoredPosition();
    _cardRoot->SetSizeDelta({_defaultCardRootSizeDelta.x, _targetHeight});
    _starsRoot->SetAnchoredPosition({_starsRootDefaultAnchoredPosition.x, _starsPositionY});
    _iconRoot->SetAnchoredPosition({_iconRootDefaultAnchoredPosition.x, _iconPositionY});
}

Task<> BuildersRushTargetViewMonoComponent::DisableDiscount() {
    constexpr double seconds = 0.15;
    if (!_view)
        co_return;
    Sequence leaving;
    leaving.Join(FadeTo(*_view->ResolveMonoComponent<CanvasGroup>(), 0, seconds))
        .Join(ResizeTo(*_cardRoot, _defaultCardRootSizeDelta, seconds))
        .Join(MoveAnchoredTo(*_starsRoot, _starsRootDefaultAnchoredPosition, seconds))
        .Join(MoveAnchoredTo(*_iconRoot, _iconRootDefaultAnchoredPosition, seconds))
        .SetId("BuildersRushTargetViewMonoComponent")
        .LinkTo(Holder());
    co_await leaving;
    ForceDestroyView();
}

void BuildersRushTargetViewMonoComponent::ForceDestroyView() {
    if (_view)
        _view->Holder().Destroy();
    _view = nullptr;
}

}
