#pragma once

#include "features/progression/achievements/AchievementQuestViewsLayoutControllerMonoComponent.hpp"
#include "features/progression/achievements/AchievementsDayMonoComponent.hpp"
#include "features/progression/achievements/AchievementsProgressMonoComponent.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Progression {

class AchievementsPanel final : public Ui::PanelBase {
public:
    // Where claimed medals fly to.
    engine::Ref<engine::Transform> MedalTarget;
    engine::Ref<Ui::DateTimeCounterViewTextMonoComponent> Countdown;
    // From the first to the seventh.
    std::vector<engine::Ref<AchievementsDayMonoComponent>> Days;
    engine::Ref<AchievementQuestViewsLayoutControllerMonoComponent> Quests;
    engine::Ref<AchievementsProgressMonoComponent> Progress;

private:
    BOOST_DESCRIBE_CLASS(AchievementsPanel, (), (MedalTarget, Countdown, Days, Quests, Progress), (), ())
};

}
