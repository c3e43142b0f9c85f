#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"

namespace Features::BlackJack {

// Tells on the menu button how many things wait behind it.
class BlackJackMenuButtonViewMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override { _upgrades = {}; }
    void SetCountNotify();

private:
    int CountNewCards() const;

    engine::Ref<engine::SceneObject> _badge;
    engine::Ref<engine::Text> _badgeText;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _contentService;
    engine::Inject<Kingdom::IUpgradeStorage> _upgradeStorage;
    engine::Inject<Raids::IBotsNewsNotifierService> _botsNewsNotifier;
    engine::Subscription _upgrades;

    BOOST_DESCRIBE_CLASS(BlackJackMenuButtonViewMonoComponent, (), (), (), (_badge, _badgeText))
};

}
