#include "features/competitions/panel/TournamentTrackView.hpp"

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/competitions/panel/TournamentProgressRewardView.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Competitions {

using namespace engine;
using Presentation::AudioClipName;

namespace {

constexpr float barSpeed = 800; // units a second
constexpr float moveSeconds = 0.4f;

}

void TournamentTrackView::OnCreated() {
    _bar = Ui::FillBarHorizontal(_fillBar);
    _bar.Initialize();
    _width = _fillBar->GetRect().SizeDelta().x;
    _stripStart = _strip->AnchoredPosition().x;
}

void TournamentTrackView::Show(const ProgressPicture& picture) {
    _shown = picture;
    _strip->SetAnchoredPosition({_stripStart, _strip->AnchoredPosition().y});
    const auto next = std::ranges::find(picture.Strip, false, &TournamentProgressRewardData::IsCompleted);
    for (std::size_t slot = 0; slot < _rewards.size(); ++slot) {
        TournamentProgressRewardView& view = *_rewards[slot];
        view.Holder().SetActive(slot < picture.Strip.size());
        view.GetTransform().SetLocalScale(Vector3::One());
        view.GetRect().SetAnchoredPosition({PlaceOf(slot), view.GetRect().AnchoredPosition().y});
        if (slot < picture.Strip.size())
            view.Show(picture.Strip[slot], next == picture.Strip.begin() + std::ptrdiff_t(slot));
    }
    _lastPrize->Holder().SetActive(picture.LastPrize.has_value());
    if (picture.LastPrize)
        _lastPrize->Show(*picture.LastPrize, false);
    _bar.SetBarSizeForce(picture.Fill * _width);
    ShowCount();
}

void TournamentTrackView::ShowCount() {
    _countText->SetText(fmt::format("{}/{}", _shown.CountCompleted, _shown.CountAll));
}

Task<> TournamentTrackView::Play(std::vector<ProgressStep> steps, CancellationToken token) {
    for (const ProgressStep& step : steps) {
        PlaySound(AudioClipName::TournamentProgressBarMovement);
        co_await _bar
            .SetBarSizeFromNormalized(step.Fill, barSpeed, 0, Ui::FillBarHorizontal::Movement::BySpeed)
            .Under(token);
        if (!step.Claimed)
            continue;
        PlaySound(AudioClipName::TournamentProgressReward);
        ++_shown.CountCompleted;
        ShowCount();
        const bool isLast = step.Slot == ProgressStep::LastPrize;
        co_await (isLast ? _lastPrize : _rewards.at(std::size_t(step.Slot)))->PlayCompleted(token);
        if (step.MovedOn)
            co_await MoveOn(*step.MovedOn, token);
        else if (const auto next = std::size_t(step.Slot) + 1; next < _shown.Strip.size())
            _rewards[next]->MarkAsNext();
    }
}

// The last received reward glides to the front, and the next ones pop up behind it.
Task<> TournamentTrackView::MoveOn(ProgressPicture next, CancellationToken token) {
    const std::size_t last = std::max<std::size_t>(_shown.Strip.size(), 1) - 1;
    for (std::size_t slot = 0; slot < last; ++slot)
        ScaleTo(_rewards[slot]->GetTransform(), 0, moveSeconds / 2).LinkTo(Holder());
    _bar.SetBarSize(next.Fill * _width, moveSeconds, 0);
    co_await MoveAnchoredXTo(*_strip, _stripStart + next.Places[1] * _width - PlaceOf(last), moveSeconds)
        .LinkTo(Holder())
        .Wait(token);
    Show(next);
    for (std::size_t slot = 1; slot < next.Strip.size(); ++slot)
        ScaleTo(_rewards[slot]->GetTransform(), 1, 0.25)
            .SetFrom(Vector3::All(0))
            .SetEase(Ease::OutBack)
            .LinkTo(Holder());
}

void TournamentTrackView::PlaySound(AudioClipName clip) const {
    _soundsService->PlayAudio(Presentation::SoundsGroupName::Tournament, clip,
                              Presentation::SoundType::Sound);
}

}
