#pragma once

#include "engine/ui/Button.hpp"
#include "publisher/IPublisherSdk.hpp"

#include <functional>

namespace Features::Progression {

// Lets testers have a quest done. Nobody else sees it.
class AchievementQuestDebugMonoComponent final : public engine::Component {
public:
    void Initialize(std::function<void()> action) {
        const bool isTester = Publisher::GameDebugService::DebugEnabled(*_publisherSdk);
        Holder().SetActive(isTester);
        if (isTester)
            _tap = _button->Clicked.Subscribe(std::move(action));
    }

private:
    engine::Ref<engine::Button> _button;
    engine::Subscription _tap;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;

    BOOST_DESCRIBE_CLASS(AchievementQuestDebugMonoComponent, (), (), (), (_button))
};

}
