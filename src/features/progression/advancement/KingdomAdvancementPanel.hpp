#pragma once

#include "features/progression/advancement/KingdomAdvancementProgressMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Progression {

// What crowns have opened, and what comes next.
class KingdomAdvancementPanel final : public Ui::PanelBase {
public:
    engine::Ref<KingdomAdvancementProgressMonoComponent> Progress;
    engine::Ref<engine::SceneObject> OpenedCardRoot, ClosedCardRoot, Separator;

private:
    BOOST_DESCRIBE_CLASS(KingdomAdvancementPanel, (), (Progress, OpenedCardRoot, ClosedCardRoot, Separator),
                         (), ())
};

}
