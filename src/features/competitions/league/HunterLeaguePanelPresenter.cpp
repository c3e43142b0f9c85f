/*
 * Shows the league's state in the panel and turns taps into claims and purchases. The service
 * changes its points and slots at once; the presenter then plays the effects and brings rows,
 * offers and the number up to date from the service. It remembers the total last shown, so the
 * number can count on from there, and the offer views that stand in the slots. On leaving, the
 * rewards that were won are given out.
 */
#include "features/competitions/league/HunterLeaguePanelPresenter.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/Together.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/widgets/PopIn.hpp"

namespace Features::Competitions {

using namespace engine;

namespace {

constexpr const char* rewardsTitle = "competitions/LeagueRewardsTitle";

}

Task<> HunterLeaguePanelPresenter::Initialize() {
    Panel()->ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*_dateTimeCounter);
    // The first total is set without counting, and later counts start from it.
    _shownPoints = _league->Points();
    Panel()->Points->SetText(std::to_string(_shownPoints));
    for (std::size_t slot = 0; slot < Panel()->Quests.size(); ++slot) {
        ShowQuest(slot);
        // The slot is captured and not the quest, because another quest may take the slot after a
        // claim.
        _subscriptions += Panel()->Quests[slot]->ClaimTapped.Subscribe([this, slot] { Claim(slot); });
    }
    // No view of an earlier opening may stay here, or UpdateShop would update it and add none.
    _offers = {};
    UpdateShop();
    for (auto* part : Panel()->Holder().GetAllInChildren<Ui::PopIn>())
        part->Play();
    return {};
}

void HunterLeaguePanelPresenter::ShowQuest(std::size_t slot) {
    // The row count comes from the panel, and at() throws if it has more rows than the service has
    // slots. An empty slot hides its row.
    const HunterLeagueRuntimeQuestData* quest = _league->GetCurrentQuests().at(slot);
    Panel()->Quests[slot]->Holder().SetActive(quest != nullptr);
    if (!quest)
        return;
    const HunterLeagueQuestData& row = quest->QuestData;
    Panel()->Quests[slot]->Show({.Description = _questService->GetQuestDescription(row.QuestType, row.Goal),
                                 .Goal = row.Goal,
                                 .CurrentProgress = quest->Progress,
                                 .Rewards = quest->Rewards,
                                 .IsOpened = true,
                                 .IsCompleted = quest->Progress >= row.Goal,
                                 .IsReceived = quest->IsClaimed,
                                 .Icon = _questService->GetQuestIcon(row.QuestType)});
}

void HunterLeaguePanelPresenter::UpdateShop() {
    for (std::size_t slot = 0; slot < _offers.size(); ++slot) {
        const HunterLeagueRuntimeShopData* offer = _league->GetShopData()[slot];
        // A view that stands still belongs to the offer in its slot, since a slot changes only
        // when its offer is bought, and Buy removes the view first. An offer that is already
        // bought gets no view.
        if (_offers[slot])
            _offers[slot]->SetCanBuy(_league->CanBuy(*offer));
        else if (offer && !offer->IsClaimed)
            AddOffer(slot);
    }
}

void HunterLeaguePanelPresenter::AddOffer(std::size_t slot) {
    HunterLeagueRuntimeShopData& offer = *_league->GetShopData()[slot];
    auto& view = Panel()->Offer.Instantiate<HunterLeagueShopItemView>(*Panel()->OfferPlaces.at(slot));
    view.Initialize(offer, _league->CanBuy(offer));
    // The button keeps a reference into the service's list of offers, so that list mustn't be
    // refilled or resized while the panel is open.
    _subscriptions += view.ClaimButton->Clicked.Subscribe([this, slot, &offer] { Buy(slot, offer); });
    _offers[slot] = &view;
}

void HunterLeaguePanelPresenter::CountPoints() {
    // The remembered total moves to the new one at once. From 120 to 165 the text takes 0.4
    // seconds, and a change meanwhile counts from 165.
    CountTo(std::exchange(_shownPoints, _league->Points()), _league->Points(), 0.4,
            [text = Panel()->Points](std::int64_t value) { text->SetText(std::to_string(value)); })
        .LinkTo(Panel()->Holder());
}

// Settled at once, so that the end of the game takes nothing from the player.
Task<> HunterLeaguePanelPresenter::Claim(std::size_t slot) {
    // The difference around the call gives just the league points of this quest; its other rewards
    // go to the giveout queue.
    const std::int64_t before = _league->Points();
    _league->CompleteQuest(*_league->GetCurrentQuests().at(slot));
    const auto count = int(_league->Points() - before);
    const Ref row = Panel()->Quests[slot];
    const CancellationToken token = Panel()->DestroyToken();
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay,
                              Presentation::AudioClipName::MainGamePlayResourceCollect,
                              Presentation::SoundType::Sound);
    // The number of flying points is a tenth of the count, within 1 and 8: 45 points send 4, 5
    // points send 1, and 200 send 8.
    co_await WhenAll(row->PlayClaim(token),
                     _flyingEffectsService->PlayLinearFlyingElements(
                         Ref<Transform>(row->Medal()), Panel()->PointsTarget,
                         Sprites::Get("competitions/league_point"), token, std::clamp(count / 10, 1, 8)));
    // The panel may be gone after the wait, and the lines below would touch it.
    token.ThrowIfCancelled();
    ShowQuest(slot);
    CountPoints();
    UpdateShop();
}

void HunterLeaguePanelPresenter::Buy(std::size_t slot, HunterLeagueRuntimeShopData& offer) {
    // The service's Buy doesn't tell whether it refused, so without this check a refused tap would
    // still play the purchase and remove the view.
    if (!_league->CanBuy(offer))
        return;
    const std::int64_t before = _league->Points();
    _league->Buy(offer);
    // The prize starts where the offer stands, so this has to come before the view is destroyed.
    Panel()->Purchase->Play(offer.Reward, _offers[slot]->GetTransform().Position(), before,
                            _league->Points());
    // Emptying the slot lets UpdateShop put the next offer there.
    std::exchange(_offers[slot], nullptr)->Holder().Destroy();
    CountPoints();
    UpdateShop();
}

Task<> HunterLeaguePanelPresenter::Play(CancellationToken) {
    return _giveout->TakeOver(Panel(), TemplateHandle(rewardsTitle));
}

Task<> HunterLeaguePanelPresenter::OnClosed() {
    _giveout->PlaySoon(TemplateHandle(rewardsTitle));
    return PanelPresenter::OnClosed();
}

}
