#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/progression/AchievementQuestModel.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::Progression {

// One look of a quest: open, ready to claim or claimed.
class AchievementQuestViewMonoComponent final : public engine::Component {
public:
    void OnCreated() override;
    void Show(const AchievementQuestModel& quest);

    engine::Transform& Medal() const { return _medal->GetTransform(); }

private:
    void ShowProgress(int progress, int goal);
    void ShowRewards(const Rewards::RewardsList& rewards);

    engine::Ref<engine::Text> _description, _progress;
    engine::Ref<engine::Image> _icon, _fillBar;
    engine::Ref<Rewards::RewardViewMonoComponent> _medal, _reward;
    engine::Ref<engine::SceneObject> _plus;
    Ui::FillBarHorizontal _bar;

    BOOST_DESCRIBE_CLASS(AchievementQuestViewMonoComponent, (), (), (),
                         (_description, _progress, _icon, _fillBar, _medal, _reward, _plus))
};

}
