#include "features/collections/panel/SelectorCardsScroll.hpp"

namespace Features::Collections {

void SelectorCardScrollItem::Initialize(const CollectableGroupCardsModel& row,
                                        SelectorCardsContext& context) {
    _changes.Clear();
    const auto& cards = row.CollectableCardModels;
    for (std::size_t place = 0; place < _selectorCardViews.size(); ++place) {
        auto& view = *_selectorCardViews[place];
        view.Holder().SetActive(place < cards.size());
        if (place >= cards.size())
            continue;
        view.Initialize(*cards[place], *context.Selection);
        _changes += view.Changed.Subscribe([&context] { context.Changed(); });
    }
}

void SelectorCardsScroll::Show(SelectorCardsContext context) {
    constexpr std::size_t cardsInRow = 3;
    _context = std::move(context);
    SetRuntimeService(_context);
    std::vector<CollectableGroupCardsModel> rows;
    for (CollectableCardModel* card : _context.Selection->Cards()) {
        if (rows.empty() || rows.back().CollectableCardModels.size() == cardsInRow)
            rows.emplace_back();
        rows.back().CollectableCardModels.push_back(card);
    }
    Initialize(std::move(rows), 0);
}

}
