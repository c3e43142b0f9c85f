#include "ui/components/AddUiComponents.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "foundation/scene/Actor.hpp"
#include "foundation/scene/DontDestroyMonoComponent.hpp"
#include "ui/components/AnimationMonoComponent.hpp"
#include "ui/components/ButtonMonoComponent.hpp"
#include "ui/components/CanvasGroupMonoComponent.hpp"
#include "ui/components/ClicksHandler.hpp"
#include "ui/components/ClicksHandlerUI.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"
#include "ui/components/CompletedTagMonoComponent.hpp"
#include "ui/components/DisableIfDebug.hpp"
#include "ui/components/DisableObjectsMonoComponent.hpp"
#include "ui/components/DownscaleAnimationMonoComponent.hpp"
#include "ui/components/EnableObjectsMonoComponent.hpp"
#include "ui/components/HurryOnTap.hpp"
#include "ui/components/IDMonoComponent.hpp"
#include "ui/components/IconMonoComponent.hpp"
#include "ui/components/ImageMonoComponent.hpp"
#include "ui/components/IndexMonoComponent.hpp"
#include "ui/components/NetworkVisualUIPlayerMonoComponent.hpp"
#include "ui/components/NotifyViewMonoComponent.hpp"
#include "ui/components/PlaySoundOnPressUI.hpp"
#include "ui/components/RandomTextValueMonoComponent.hpp"
#include "ui/components/RendererCollectorMonoComponent.hpp"
#include "ui/components/TextMonoComponent.hpp"
#include "ui/components/TextShadowMonoComponent.hpp"
#include "ui/components/VisualIconPlayerMonoComponent.hpp"
#include "ui/components/VisualUIPlayerMonoComponent.hpp"
#include "ui/widgets/Bubble.hpp"
#include "ui/widgets/CoversScreen.hpp"
#include "ui/widgets/DynamicGridLayoutFitter.hpp"
#include "ui/widgets/EventsButtonAnimationMonoComponent.hpp"
#include "ui/widgets/GreyLabel.hpp"
#include "ui/widgets/PopIn.hpp"
#include "ui/widgets/RewardItemChestStarsParticleMonoComponent.hpp"
#include "ui/widgets/ScaleOnPress.hpp"
#include "ui/widgets/Spin.hpp"

namespace Ui {

void AddUiComponents() {
    engine::ComponentTypes::Add<
        AnimationMonoComponent, Bubble, ClicksHandler, ClicksHandlerUI, CloseButtonProviderMonoComponent,
        CoversScreen, DisableIfDebug, DisableObjectsMonoComponent, DownscaleAnimationMonoComponent,
        DynamicGridLayoutFitter, EnableObjectsMonoComponent, EventsButtonAnimationMonoComponent,
        Foundation::Actor, Foundation::DontDestroyMonoComponent, GreyLabel, HurryOnTap, IDMonoComponent,
        IconMonoComponent, IndexMonoComponent, NotifyViewMonoComponent, PopIn, RandomTextValueMonoComponent,
        ScaleOnPress, Spin, TextMonoComponent, TextShadowMonoComponent>();
    engine::ComponentTypes::Add<ButtonMonoComponent, CanvasGroupMonoComponent, CompletedTagMonoComponent,
                                ImageMonoComponent, NetworkVisualUIPlayerMonoComponent, PlaySoundOnPressUI,
                                RendererCollectorMonoComponent, RewardItemChestStarsParticleMonoComponent,
                                VisualIconPlayerMonoComponent, VisualUIPlayerMonoComponent>();
}

}
