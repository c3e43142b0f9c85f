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
    row.Debug().Initialize([this, &row, quest] {
        if (quest->IsReceived)
            return;
        quest->IsOpened = quest->IsCompleted = true;
        row.Show(*quest);
        ClaimTapped.Raise(row, quest);
    });
    return row;
}

void AchievementQuestViewsLayoutControllerMonoComponent::MoveElementToLastPosition(
    AchievementQuestRowMonoComponent& row) {
    const auto place = std::ranges::find(_rows, &row, &Ref<AchievementQuestRowMonoComponent>::Get);
    if (place == _rows.end())
        return; // another day was opened in this very frame
    std::rotate(place, place + 1, _rows.end());
    row.Holder().SetSiblingIndex(0); // it passes behind the others
    for (std::size_t index = 0; index < _rows.size(); ++index)
        MoveAnchoredTo(_rows[index]->GetRect(), PlaceOf(index), 0.35)
            .SetEase(Ease::OutQuad)
            .SetDelay(0.01 * double(index));
}

}
