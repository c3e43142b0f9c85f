#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"

namespace Features::Raids {

// Tells on the menu's button how many attacks the player has not looked at.
class BotsNewsAvailableCounterMonoComponent final : public engine::Component {
public:
    void OnStarted() override {
        const int count = _botsNewsNotifier->CountNewNotifies();
        _upgradeCounterText->SetText(std::to_string(count));
        _upgradeCounterBack->SetActive(count != 0);
    }

private:
    engine::Ref<engine::Text> _upgradeCounterText;
    engine::Ref<engine::SceneObject> _upgradeCounterBack;
    engine::Inject<IBotsNewsNotifierService> _botsNewsNotifier;
    BOOST_DESCRIBE_CLASS(BotsNewsAvailableCounterMonoComponent, (), (), (),
                         (_upgradeCounterText, _upgradeCounterBack))
};

}
