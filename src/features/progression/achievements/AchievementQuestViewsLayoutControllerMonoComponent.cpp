#include "features/progression/achievements/AchievementQuestViewsLayoutControllerMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"

#include <algorithm>
#include <ranges>

namespace Features::Progression {

using namespace engine;

namespace {

int Rank(const AchievementQuestModel& quest) { return quest.IsReceived ? 2 : quest.IsCompleted ? 0 : 1; }

}

void AchievementQuestViewsLayoutControllerMonoComponent::OnCreated() {
    _nextTaps = _nextClaim->PointerDown.Subscribe([this] { ClaimNext(); });
}

void AchievementQuestViewsLayoutControllerMonoComponent::OnUpdate() {
    const double quiet = FrameLoop::Current().RealTime() - _tappedAt;
    if (quiet > 1.5 && !_leaving.empty())
        MoveLeavingRows();
    if (quiet > 3) // a later tap is aimed
        _nextClaim->Holder().SetActive(false);
}

void AchievementQuestViewsLayoutControllerMonoComponent::Show(std::vector<Quest> quests) {
    _claims.Clear();
    _leaving.clear();
    _nextClaim->Holder().SetActive(false);
    for (const auto& row : std::exchange(_rows, {}))
        row->Holder().Destroy();
    std::ranges::stable_sort(quests, {}, [](const Quest& quest) { return Rank(*quest); });
    for (const Quest& quest : quests) {
        AchievementQuestRowMonoComponent& row = SpawnRow(quest);
        row.GetRect().SetAnchoredPosition(PlaceOf(_rows.size()));
        _rows.emplace_back(row);
        ScaleTo(row.GetTransform(), 1, 0.16)
            .SetFrom(Vector3::All(0))
            .SetEase(Ease::OutBack)
            .SetDelay(0.064 * double(_rows.size()));
    }
}

AchievementQuestRowMonoComponent&
AchievementQuestViewsLayoutControllerMonoComponent::SpawnRow(const Quest& quest) {
    auto& row = _row.Instantiate<AchievementQuestRowMonoComponent>(Holder());
    row.Show(*quest);
    _claims += row.ClaimTapped.Subscribe([this, &row, quest] {
        AwaitNextTap(row.ClaimPlace());
        ClaimTapped.Raise(row, quest);
    });
    row.Debug().Initialize([this, &row, quest] {
        if (quest->IsReceived)
            return;
        quest->IsOpened = quest->IsCompleted = true;
        row.Show(*quest);
        ClaimTapped.Raise(row, quest);
    });
    return row;
}

void AchievementQuestViewsLayoutControllerMonoComponent::MoveLeavingRows() {
    const auto stays = [this](const auto& row) { return std::ranges::count(_leaving, row) == 0; };
    for (const auto& row : std::ranges::stable_partition(_rows, stays))
        row->Holder().SetSiblingIndex(0); // it passes behind the others
    _leaving.clear();
    for (std::size_t index = 0; index < _rows.size(); ++index) {
        Tweens::KillOf(_rows[index]->GetRect());
        MoveAnchoredTo(_rows[index]->GetRect(), PlaceOf(index), 0.35)
            .SetEase(Ease::OutQuad)
            .SetDelay(0.01 * double(index));
    }
}

void AchievementQuestViewsLayoutControllerMonoComponent::AwaitNextTap(Vector3 place) {
    _tappedAt = FrameLoop::Current().RealTime();
    _nextClaim->GetTransform().SetPosition(place);
    _nextClaim->Holder().SetActive(true);
}

void AchievementQuestViewsLayoutControllerMonoComponent::ClaimNext() {
    const Vector3 finger = _nextClaim->GetTransform().Position();
    auto claimable = _rows | std::views::filter([](const auto& row) { return row->CanBeClaimed(); });
    const auto nearest = std::ranges::min_element(
        claimable, {}, [&](const auto& row) { return (row->ClaimPlace() - finger).Length(); });
    if (nearest != claimable.end())
        (*nearest)->Claim();
    AwaitNextTap(finger); // where it has stayed
}

}
