#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "features/collections/CollectableBookConfiguration.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Features::Collections {

// Celebrates what the player has completed, and waits for him.
class CollectableCompletePanel : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> CollectButton;

    void ShowRewards(const Rewards::RewardsList& rewards);

private:
    engine::Ref<engine::Text> _rewards;

    BOOST_DESCRIBE_CLASS(CollectableCompletePanel, (), (CollectButton), (), (_rewards))
};

class CollectableCompleteSetPanel final : public CollectableCompletePanel {
public:
    void ShowSet(const CollectableSetConfigData& set);

private:
    engine::Ref<engine::Text> _name;
    // The set's cards, in a fan, the golden one in their middle.
    std::vector<engine::Ref<engine::Image>> _cards;
    engine::Ref<engine::Image> _completeSet;

    BOOST_DESCRIBE_CLASS(CollectableCompleteSetPanel, (CollectableCompletePanel), (), (),
                         (_name, _cards, _completeSet))
};

class CollectableCompleteBookPanel final : public CollectableCompletePanel {
    BOOST_DESCRIBE_CLASS(CollectableCompleteBookPanel, (CollectableCompletePanel), (), (), ())
};

// The states that open the panels fill them.
using CollectableCompleteSetPanelPresenter = Ui::SilentPresenter<CollectableCompleteSetPanel>;
using CollectableCompleteBookPanelPresenter = Ui::SilentPresenter<CollectableCompleteBookPanel>;

}
