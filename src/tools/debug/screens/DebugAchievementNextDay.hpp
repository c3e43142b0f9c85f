#pragma once

#include "engine/ui/Button.hpp"
#include "features/progression/IAchievementsService.hpp"

namespace Tools {

// Brings the quests of tomorrow.
class DebugAchievementNextDay final : public engine::Component {
public:
    void OnCreated() override {
        _tap = _button->Clicked.Subscribe([this] { _achievementsService->SetNextDay(); });
    }

private:
    engine::Ref<engine::Button> _button;
    engine::Subscription _tap;
    engine::Inject<Features::Progression::IAchievementsService> _achievementsService;

    BOOST_DESCRIBE_CLASS(DebugAchievementNextDay, (), (), (), (_button))
};

}
