#pragma once

#include "features/collections/panel/SelectorCardViewMonoComponent.hpp"
#include "ui/scroll/SimpleScroll.hpp"
#include "ui/scroll/SimpleScrollItem.hpp"

namespace Features::Collections {

// Cards side by side.
struct CollectableGroupCardsModel {
    std::vector<CollectableCardModel*> CollectableCardModels;
};

// What the rows of the selector need to know.
struct SelectorCardsContext {
    CardSelectorRuntimeDataService* Selection = nullptr;
    std::function<void()> Changed;
};

class SelectorCardScrollItem final
    : public Ui::SimpleScrollItem<CollectableGroupCardsModel, SelectorCardsContext> {
public:
    void Initialize(const CollectableGroupCardsModel& row, SelectorCardsContext& context) override;

private:
    std::vector<engine::Ref<SelectorCardViewMonoComponent>> _selectorCardViews;
    engine::Subscriptions _changes;

    BOOST_DESCRIBE_CLASS(SelectorCardScrollItem, (), (), (), (_selectorCardViews))
};

class SelectorCardsScroll final
    : public Ui::SimpleScroll<CollectableGroupCardsModel, SelectorCardScrollItem, SelectorCardsContext> {
public:
    void Show(SelectorCardsContext context);

private:
    SelectorCardsContext _context;

    BOOST_DESCRIBE_CLASS(SelectorCardsScroll, (Ui::SimpleScrollBase), (), (), ())
};

}
