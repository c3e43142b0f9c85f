#pragma once

#include "engine/tasks/Task.hpp"
#include "engine/ui/CanvasGroup.hpp"

namespace Features::MiniSlot {

// "Bonus game!" comes over the machine, which jumps.
class MiniSlotEnterBonusAnimationMonoComponent final : public engine::Component {
public:
    engine::Task<> PlayEnterBonusMode(engine::CancellationToken token);

private:
    engine::Ref<engine::CanvasGroup> _bonusRoot;
    engine::Ref<engine::Transform> _bodyScaleRoot;
    BOOST_DESCRIBE_CLASS(MiniSlotEnterBonusAnimationMonoComponent, (), (), (), (_bonusRoot, _bodyScaleRoot))
};

}
