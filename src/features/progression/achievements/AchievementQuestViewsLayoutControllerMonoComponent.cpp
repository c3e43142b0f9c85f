#include "features/progression/achievements/AchievementQuestViewsLayoutControllerMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

#include <algorithm>

namespace Features::Progression {

using namespace engine;

namespace {

int Rank(const AchievementQuestModel& quest) { return quest.IsReceived ? 2 : quest.IsCompleted ? 0 : 1; }

}

void AchievementQuestViewsLayoutControllerMonoComponent::Show(std::vector<Quest> quests) {
    _claims.Clear();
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
    _claims += row.ClaimTapped.Subscribe([this, &row, quest] { ClaimTapped.Raise(row, quest); });
    _claims += row.TappedOn.Subscribe([this] { ClaimNext(); });
    row.Debug().Initialize([this, &row, quest] {
        if (quest->IsReceived)
            return;
        quest->IsOpened = quest->IsCompleted = true;
        row.Show(*quest);
        ClaimTapped.Raise(row, quest);
    });
    return row;
}

void AchievementQuestViewsLayoutControllerMonoComponent::ClaimNext() {
    const auto next = std::ranges::find_if(_rows, [](const auto& row) { return row->CanBeClaimed(); });
    if (next != _rows.end())
        (*next)->Claim();
}

}
