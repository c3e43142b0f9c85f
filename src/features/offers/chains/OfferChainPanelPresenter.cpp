#include "features/offers/chains/OfferChainPanelPresenter.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"

namespace Features::Offers {

using namespace engine;
using namespace Presentation;

namespace {

constexpr double whileRewardsLeave = 0.25; // in front of the panel

}

Task<> OfferChainPanelPresenter::Initialize() {
    _sales->ShowTime(*Panel());
    _views.clear();
    _firstStep = _offerService->RewardIndex();
    for (const OfferStepData& step : _offerService->GetCurrentProducts())
        AddStep(step);
    ShowRoads();
    if (const auto& roof = Panel()->Roof; roof && !_views.empty()) {
        _roofHeight = roof->Position().y - Panel()->ProductRootPositions.back()->Position().y;
        roof->SetPosition(RoofPlace());
    }
    if (const auto& frame = Panel()->Frame; frame && !_views.empty()) {
        _fullFrame = frame->SizeDelta();
        frame->SetSizeDelta(FrameSize());
    }
    Panel()->Goods->Play();
    WaitForTap();
    return {};
}

Task<> OfferChainPanelPresenter::OnClosed() {
    _tap = {};
    _views.clear();
    return PanelPresenter::OnClosed();
}

OfferStepView& OfferChainPanelPresenter::AddStep(const OfferStepData& step) {
    auto& view = Panel()->ProductView.Instantiate<OfferStepView>(*Panel()->ItemsRoot);
    view.GetTransform().SetPosition(Panel()->ProductRootPositions.at(_views.size())->Position());
    if (!Panel()->Roof)
        view.Holder().SetSiblingIndex(0); // behind those that move up; a floor stands on the one below
    view.Initialize(Sprites::Get(_shopDataService->PictureOf(step.BackgroundPath)));
    const bool isNext = _views.empty();
    Shop::ShopProductButtonView& button = view.Button();
    if (!step.ProductId.empty())
        _sales->ShowPrice(button, step.ProductId);
    if (step.ProductId.empty() && isNext)
        button.SetFreeState();
    else if (step.ProductId.empty())
        button.SetFreeLockedState();
    else if (isNext)
        button.SetPriceState();
    else
        button.SetPriceLockedState();
    _sales->ShowRewards(view.RewardsRoot(), step.BundleRewardId, OfferSales::RewardsOrder::Table);
    _views.emplace_back(view);
    return view;
}

void OfferChainPanelPresenter::ShowRoads() const {
    const std::size_t left = _offerService->StepsLeft().size();
    const auto& roads = Panel()->Roads;
    for (std::size_t index = 0; index < roads.size(); ++index)
        roads[index]->SetActive(index + 1 < left);
}

void OfferChainPanelPresenter::WaitForTap() {
    if (_views.empty())
        return;
    _views.front()->EnableActive();
    _tap = _views.front()->Button().Button()->Clicked.Subscribe([this] { Take(); });
}

Task<> OfferChainPanelPresenter::Take() {
    const auto steps = _offerService->GetCurrentProducts();
    if (steps.empty())
        co_return; // it ends in a moment
    const OfferStepData& step = steps.front();
    const int index = _offerService->RewardIndex();
    const bool isFree = step.ProductId.empty();
    const bool isTaken = co_await _sales->Sell(
        {.ProductId = step.ProductId,
         .Rewards = {_sales->RewardOf(step.BundleRewardId)},
         .Gifts = isFree ? Rewards::RewardsList() : _offerService->NextGifts(),
         .Reason = _offerService->ReasonOfNext(),
         .Record =
             [self = Share(this)](const std::string& purchaseId) {
                 return self->_offerService->ConfirmClaim(purchaseId);
             },
         .ShowSold = [self = Share(this), index, isFree] { return self->ShowTaken(index, isFree); },
         .Panel = Panel(),
         .Button = _views.front()->Button().Button()});
    if (!isTaken)
        co_return;
    const bool isOver = _offerService->IsClaimed();
    if (IsFirst(index))
        co_await WasCancelled(MoveOn(Panel()->DestroyToken()));
    if (isOver)
        co_await _sales->EndRun();
}

// The player may have closed the panel meanwhile, and opened a new one.
bool OfferChainPanelPresenter::IsFirst(int step) const {
    return Panel() && !_views.empty() && step == _firstStep;
}

// A gift on a road is ticked first: the rewards come at once and would cover it.
Task<> OfferChainPanelPresenter::ShowTaken(int step, bool isFree) {
    if (!IsFirst(step))
        co_return;
    _tap = {};
    const Ref<OfferStepView> taken = _views.front();
    const bool isTickedFirst = isFree && !Panel()->Roof;
    if (isTickedFirst)
        taken->Button().SetClaimedState();
    co_await taken->PlayReadyToClaimPump();
    if (taken && !isTickedFirst)
        taken->Button().SetClaimedState();
}

Task<> OfferChainPanelPresenter::MoveOn(CancellationToken token) {
    const auto steps = _offerService->GetCurrentProducts();
    if (steps.empty() && !Panel()->Roof)
        co_return; // the last one on a road stays until the offer ends; a tower's last floor goes too
    co_await Pause(whileRewardsLeave, token);
    const Ref<OfferStepView> taken = _views.front();
    _views.pop_front();
    ++_firstStep;
    _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayOfferMovePlaces,
                              SoundType::Sound);
    ShowRoads();
    std::vector<Task<>> moves{taken->Hide(), MoveUp()};
    if (steps.size() > _views.size())
        moves.push_back(AddStep(steps.back()).Show());
    if (const auto& roof = Panel()->Roof; roof && !_views.empty())
        moves.push_back(MoveTo(*roof, RoofPlace(), Panel()->MoveDuration).SetEase(Ease::OutQuad).Wait());
    co_await WhenAll(std::move(moves)).Under(token);
    taken->Holder().Destroy();
    if (_views.empty())
        co_return;
    if (const auto& frame = Panel()->Frame; frame && frame->SizeDelta() != FrameSize())
        co_await ResizeTo(*frame, FrameSize(), Panel()->MoveDuration).SetEase(Ease::OutQuad).Wait(token);
    Shop::ShopProductButtonView& next = _views.front()->Button();
    co_await (steps.front().ProductId.empty() ? next.SetFreeState() : next.SetPriceState());
    token.ThrowIfCancelled();
    WaitForTap();
}

Vector3 OfferChainPanelPresenter::RoofPlace() const {
    const Vector3 roof = Panel()->Roof->Position();
    return {roof.x, Panel()->ProductRootPositions.at(_views.size() - 1)->Position().y + _roofHeight, roof.z};
}

Vector2 OfferChainPanelPresenter::FrameSize() const {
    const auto& places = Panel()->ProductRootPositions;
    const float free =
        places.at(_views.size() - 1)->AnchoredPosition().y - places.back()->AnchoredPosition().y;
    return {_fullFrame.x, _fullFrame.y - free};
}

Task<> OfferChainPanelPresenter::MoveUp() {
    std::vector<Task<>> moves;
    for (std::size_t index = 0; index < _views.size(); ++index)
        moves.push_back(MoveTo(_views[index]->GetTransform(),
                               Panel()->ProductRootPositions[index]->Position(), Panel()->MoveDuration)
                            .SetEase(Ease::OutQuad)
                            .LinkTo(_views[index]->Holder())
                            .Wait());
    return WhenAll(std::move(moves));
}

}
