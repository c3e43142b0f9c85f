#include "features/plinko/panel/PlinkoProgressRewardsMonoComponent.hpp"

#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"

#include <fmt/format.h>

namespace Features::Plinko {

using namespace engine;
using Presentation::AudioClipName;

void PlinkoProgressRewardsMonoComponent::OnCreated() {
    _fillBarHorizontal = Ui::FillBarHorizontal(_fillBar);
    _fillBarHorizontal.Initialize();
    _roundCounter->SetAlpha(0);
}

void PlinkoProgressRewardsMonoComponent::SpawnAllRewards() {
    for (const auto& [prize, view] : std::exchange(_rewardsViews, {}))
        if (view)
            view->Holder().Destroy();
    const PlinkoSaveData& record = _dataService->SaveData();
    const bool areAllWon = _dataService->AreAllPrizesWon();
    _allWon->Holder().SetActive(areAllWon);
    _ticketIcon->Holder().SetActive(!areAllWon);
    if (!areAllWon) {
        for (const int prize : PlinkoLadder::Shown(record))
            Spawn(prize);
        Spawn(int(record.ProgressRewards.size()) - 1);
    }
    SetCount(PlinkoLadder::CountCompleted(record));
    _fillBarHorizontal.SetBarSizeFromNormalized(PlinkoLadder::BarOf(record), 0);
}

void PlinkoProgressRewardsMonoComponent::Spawn(int prize, bool isComing) {
    const PlinkoSaveData& record = _dataService->SaveData();
    const bool isLast = prize == int(record.ProgressRewards.size()) - 1;
    PlinkoProgressRewardData data = record.ProgressRewards.at(std::size_t(prize));
    data.IsCompleted &= !isComing; // its own pass ticks it
    auto& view = (isLast ? _lastPrizeTemplate : _prizeTemplate)
                     .Instantiate<PlinkoProgressRewardViewMonoComponent>(_rewardsRoot->Holder());
    view.Show(data, record);
    view.GetRect().SetAnchoredPosition({PlaceOf(data.IndexInBar), 0});
    _rewardsViews[prize] = view;
}

float PlinkoProgressRewardsMonoComponent::PlaceOf(int slot) const {
    return PlinkoLadder::Points.at(std::size_t(std::clamp(slot, 0, PlinkoLadder::LastSlot)) + 1) *
           _rewardsRoot->Size().x;
}

void PlinkoProgressRewardsMonoComponent::SetCount(int completed) {
    _counter->SetText(
        fmt::format("prizes {}/{}", completed, _dataService->SaveData().ProgressRewards.size()));
}

Task<> PlinkoProgressRewardsMonoComponent::Show(std::vector<PlinkoLadderPass> passes) {
    _shown = ShowAfter(_shown, std::move(passes));
    return _shown;
}

Task<> PlinkoProgressRewardsMonoComponent::ShowAfter(Task<> earlier, std::vector<PlinkoLadderPass> passes) {
    const CancellationToken token = DestroyToken();
    co_await Ended(earlier); // also when it failed
    for (const PlinkoLadderPass& pass : passes)
        co_await Play(pass, token);
    if (_dataService->SaveData().Drop.Balls < 1)
        ShowRound(0);
}

Task<> PlinkoProgressRewardsMonoComponent::Play(PlinkoLadderPass pass, CancellationToken token) {
    co_await _fillBarHorizontal.SetBarSizeFromNormalized(pass.Bar, 0.5f).Under(token);
    if (pass.Claim) {
        _soundsService->PlayAudio(Presentation::SoundsGroupName::PlinkoEventMode,
                                  AudioClipName::PlinkoProgressReward, Presentation::SoundType::Sound);
        SetCount(*pass.Claim + 1);
        if (const auto view = _rewardsViews[*pass.Claim])
            co_await view->PlayCompleted(token);
    }
    if (pass.IsShift)
        co_await Shift(std::move(pass), token);
}

Task<> PlinkoProgressRewardsMonoComponent::Shift(PlinkoLadderPass pass, CancellationToken token) {
    constexpr double seconds = 0.5;
    Sequence moves;
    const auto move = [&](int prize, float place) {
        if (const auto view = _rewardsViews[prize])
            moves.Join(MoveAnchoredXTo(view->GetRect(), place, seconds).SetEase(Ease::InOutSine));
    };
    _fillBarHorizontal.SetBarSizeFromNormalized(0, float(seconds));
    for (const int prize : pass.Leaving)
        if (const auto view = _rewardsViews[prize])
            moves.Join(ScaleTo(view->GetTransform(), 0, seconds / 2).SetEase(Ease::InBack));
    if (pass.Coming) {
        Spawn(*pass.Coming, true);
        _rewardsViews[*pass.Coming]->GetRect().SetAnchoredPosition({PlaceOf(PlinkoLadder::LastSlot), 0});
        _rewardsViews[*pass.Coming]->Holder().SetSiblingIndex(0); // from behind the last prize
    }
    for (const auto& [prize, slot] : pass.Slots)
        move(prize, PlaceOf(slot));
    co_await moves.Wait(token);
    for (const int prize : pass.Leaving)
        if (const auto view = _rewardsViews.extract(prize).mapped())
            view->Holder().Destroy();
}

void PlinkoProgressRewardsMonoComponent::ShowRound(int tickets) {
    if (tickets < 1 || _dataService->AreAllPrizesWon()) {
        FadeTo(*_roundCounter, 0, 0.08);
        return;
    }
    _roundCounter->SetText(fmt::format("+{}", tickets));
    FadeTo(*_roundCounter, 1, 0.05);
    for (Transform* part : {&_roundCounter->GetTransform(), _ticketIcon.Get()}) {
        Tweens::KillOf(*part, Killing::Complete);
        part->SetLocalScale(Vector3::One());
        PunchScale(*part, {0.1f, 0.25f, 0}, 0.3, 6);
    }
}

}
