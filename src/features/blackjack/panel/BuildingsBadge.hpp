#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"

namespace Features::BlackJack {

// Tells how many buildings the player can pay now, and hops when there is one more.
class BuildingsBadge final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override { _changes = {}; }

private:
    void Show(int count);

    engine::Ref<engine::SceneObject> _badge;
    engine::Ref<engine::Text> _text;
    int _count = 0;
    engine::Subscription _changes;
    engine::Inject<Kingdom::IUpgradeStorage> _upgradeStorage;
    BOOST_DESCRIBE_CLASS(BuildingsBadge, (), (), (), (_badge, _text))
};

}
